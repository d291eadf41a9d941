/*
 * Goes through the review questions in the order they appear; waiting for each question first
 * matters because the radios share the names Yes and No, so an early click could answer the
 * previous question.
 */
import type { Page } from '@playwright/test';
import { expect } from './app';

/** Answers the questions about a host so that no follow-up questions appear. */
export async function answerReview(page: Page, host: string, isPriceFair: 'Yes' | 'No') {
  const answers = [
    ['Was the property as described?', 'Yes'],
    ['Was the Cleaning price fair?', isPriceFair],
    [`Did you feel safe while working for ${host}?`, 'Yes'],
    [`Would you work with ${host} again?`, 'Yes'],
    [/Did the customer ask you to violate/, 'No'],
  ] as const;
  for (const [question, answer] of answers) {
    await expect(page.getByText(question)).toBeVisible();
    await page.getByRole('radio', { name: answer, exact: true }).click();
  }
}
