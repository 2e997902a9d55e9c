export { type ProjectRecord, ProjectSelect, type ProjectSelectProps } from './ProjectSelect';
