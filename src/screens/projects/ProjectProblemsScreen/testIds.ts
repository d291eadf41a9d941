export const projectProblemsScreenTestIds = {
  PROBLEMS_LIST: 'project-problems-screen-problems-list',
  PROBLEM_CARD: 'project-problems-screen-problem-card',
  PROBLEM_STATUS: 'project-problems-screen-problem-status',
  PROBLEM_TITLE: 'project-problems-screen-problem-title',
  ADD_MORE_PROBLEMS: 'project-problems-screen-add-more-problems',
};
