/**
 * Wraps the survey library so that the rest of the app can call it whether or not surveys are in
 * use. `start` loads the library only if it gets a key. Until then, the other calls do nothing.
 */
type Survicate = typeof import('@survicate/react-native-survicate').default;

export type SurveyAnswer = { surveyId: string; visitorId: string; questionId: string; value: string | null };

export type SurveyListener = {
  onDisplayed: () => void;
  onAnswered: (answer: SurveyAnswer) => void;
  onClosed: (surveyId: string) => void;
};

let survicate: Survicate | undefined;

/** Shows surveys to cleaners. Without a key, there are none. */
export const survey = {
  start(workspaceKey: string): void {
    if (!workspaceKey) return;
    survicate = (require('@survicate/react-native-survicate') as { default: Survicate }).default;
    survicate.setWorkspaceKey(workspaceKey);
    survicate.initializeSdk();
  },
  enterScreen: (name: string): void => survicate?.enterScreen(name),
  leaveScreen: (name: string): void => survicate?.leaveScreen(name),
  setTrait: (key: string, value: string): void => survicate?.setUserTrait(key, value),
  /** Returns a function that unsubscribes. */
  listen({ onDisplayed, onAnswered, onClosed }: SurveyListener): () => void {
    // Call `start` first: a listener passed earlier is not attached later, and the returned
    // function then does nothing.
    const stop = survicate?.addSurvicateEventListener({
      onSurveyDisplayed: onDisplayed,
      // Hands on only the answer's `value`, and the library's `visitorUuid` under the name
      // `visitorId`.
      onQuestionAnswered: ({ surveyId, visitorUuid, questionId, answer }) =>
        onAnswered({ surveyId, visitorId: visitorUuid, questionId, value: answer.value }),
      onSurveyClosed: ({ surveyId }) => onClosed(surveyId),
    });
    return stop ?? (() => {});
  },
};
