export { useJudgementBody } from './judgementBody';
export { SubmissionButtons } from './SubmissionButtons';
export { useApproval, useApprovalNeed } from './useApproval';
export { type Submission, useSubmission } from './useSubmission';
