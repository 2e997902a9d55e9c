export { calendarUsLocale, calendarZhLocale } from '../../locale';
export { CalendarDarkTheme, CalendarLightTheme } from '../../theme';
export { Calendar, type CalendarHandle, type CalendarProps } from './Calendar';
export { CalendarModal, type CalendarModalProps } from './CalendarModal';
