import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { RecordBoundary } from '.';

type Job = { city: string };

const City = ({ job }: { job: Job }) => <Text>{job.city.toUpperCase()}</Text>;

test('shows an error if a row fails, and recovers with the next record', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const row = (job: Job) => (
    <RecordBoundary of={job}>
      <City job={job} />
    </RecordBoundary>
  );
  render(row({ city: null } as unknown as Job));
  screen.getByText('Something went wrong. Please try again later or contact Customer Support.');
  screen.rerender(row({ city: 'Lisbon' }));
  screen.getByText('LISBON');
});
