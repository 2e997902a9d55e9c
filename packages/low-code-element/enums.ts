/** Types of the property editors in the page designer. */
export const InputType = {
  Text: 0,
  MultiText: 1,
  Radio: 2,
  Checkbox: 3,
  Switch: 4,
  Expression: 5,
  Number: 6,
  Mix: 7,
  Date: 8,
  Options: 9,
  Slider: 10,
  Code: 11,
  Actions: 12,
  CheckRule: 13,
  Select: 14,
  SearchForm: 15,
  DataList: 16,
  IconSelect: 17,
  Editor: 18,
  ColorSelect: 19,
  Menu: 20,
  SingleColorSelect: 21,
  TextCode: 22,
  PositionInput: 23,
  DateRange: 24,
  NumberRangeInput: 25,
} as const;

/** Ranges of dates that can be selected in a date element. */
export const EnableSelect = {
  BeforeToday: 0,
  AfterToday: 1,
  BeforeTodayInclude: 2,
  AfterTodayInclude: 3,
} as const;
