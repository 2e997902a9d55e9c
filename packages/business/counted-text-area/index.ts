export { CountedTextArea, type CountedTextAreaProps } from './CountedTextArea';
