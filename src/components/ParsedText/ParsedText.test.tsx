import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ParsedText, type ParsedTextProps } from '.';
import { parse } from './parse';

jest.mock('../../platform/links', () => ({ links: { open: jest.fn(() => Promise.resolve()) } }));
const { links } = jest.requireMock('../../platform/links');
beforeEach(() => links.open.mockClear());

const plain = (text: string) => ({ kind: 'plain', text });
const bold = (text: string) => ({ kind: 'bold', text });
const link = (text: string, target: string) => ({ kind: 'link', text, target });

test.each([
  ["Read our <a href='link'>Terms & Conditions</a>.", [plain('Read our '), link('Terms & Conditions', 'link'), plain('.')]],
  ["<a href='link'>l'annuler</a>", [link("l'annuler", 'link')]],
  ['<a href="a">One</a><a href`b`>two</a>', [link('One', 'a'), link('two', 'b')]],
  ['<a>Nowhere</a>', [plain('Nowhere')]],
  ['<b>Same</b> and <b>Same</b> again', [bold('Same'), plain(' and '), bold('Same'), plain(' again')]],
  ['<b>Reviewed.</b><br>Rejected', [bold('Reviewed.'), plain('\n'), plain('Rejected')]],
  ["<strong>It&#39;s</strong> theirs&#39; <a href='x&#39;'>&#39;</a>", [bold("It's"), plain(" theirs' "), link("'", 'x&#39;')]],
  ['<a href=‘link’>typographic</a> <b>open', [plain('<a href=‘link’>typographic</a> <b>open')]],
  ['<b>over\na line</b>', [plain('<b>over\na line</b>')]],
  ["<a href='link'><b>bold</b></a>", [bold('<b>bold</b>')]],
])('parses %s', (text, runs) => expect(parse(text)).toEqual(runs));

const pressLink = (target: string, props?: ParsedTextProps) => {
  render(<ParsedText {...props}>{`Go <a href='${target}'>there</a>`}</ParsedText>);
  fireEvent.press(screen.getByText('there'));
};

test('a link with a custom action only runs this action', () => {
  const action = jest.fn();
  pressLink('https://example.com', { customLinkPress: { 'https://example.com': action } });
  expect(action).toHaveBeenCalledWith();
  expect(links.open).not.toHaveBeenCalled();
});

test.each([
  ['https://example.com', 1],
  ['mailto:help@example.com', 1],
  ['javascript:alert(1)', 0],
  ['intent://scan', 0],
  ['toString', 0],
])('%s opens %d times', (target, times) => {
  pressLink(target, { customLinkPress: {} });
  expect(links.open).toHaveBeenCalledTimes(times);
});

test('bold text uses the bold font, and links have the colour of the text', () => {
  render(
    <ParsedText textStyle="body2" color="white">
      {"<b>Bold</b> <a href='link'>link</a>"}
    </ParsedText>,
  );
  expect(StyleSheet.flatten(screen.getByText('Bold').props.style)).toMatchObject({ fontFamily: 'Lato-Bold', fontSize: 14 });
  expect(StyleSheet.flatten(screen.getByText('link').props.style)).toMatchObject({ color: '#FFF', textDecorationLine: 'underline' });
});
