import { fireEvent, render, screen } from '@testing-library/react-native';
import { SingleChoiceModal } from '.';

test.each([
  ['a record', { id: 7, title: 'A friend' }, 'reason-7'],
  ['a text', 'A friend', 'reason-A friend'],
])('passes %s to the caller unchanged and closes', (_, element, testId) => {
  const [setSelectedElement, closeModal] = [jest.fn(), jest.fn()];
  render(
    <SingleChoiceModal
      isVisible
      listOfChoices={[element]}
      setSelectedElement={setSelectedElement}
      closeModal={closeModal}
      baseTestId="reason"
    />,
  );
  screen.getByText('A friend');
  fireEvent.press(screen.getByTestId(testId));
  expect(setSelectedElement).toHaveBeenCalledWith(element);
  expect(closeModal).toHaveBeenCalledTimes(1);
});
