export { PrivacyContent } from './content';
