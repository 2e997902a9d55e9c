/*
 * Builds the lookup table from an element's name to its wrapped component. For each entry,
 * `wrapElement` receives the paths to resolve through `getValue` on every render, and the same
 * list becomes `watchedProps`, which decides when the element re-renders. A new bindable property
 * therefore has to be added to the element's list here, or its value is passed on just as it
 * stands in `props`. `Table` sets `readsState`, which leaves `watchedProps` undefined so that it
 * follows every state change.
 */
import { Cascader, TreeSelect } from './cascade/Cascader';
import { DatePicker, DateRangePicker } from './dates/DatePicker';
import { Button } from './display/Button';
import { Image } from './display/Image';
import { HtmlBlock, Link, Text } from './display/texts';
import { FileAttachment } from './files/FileAttachment';
import { FileUpload } from './files/FileUpload';
import { ProcedureFlow } from './files/ProcedureFlow';
import { Checkbox, Radio, Switch } from './form/choices';
import { titleStylePropNames } from './form/FormItem';
import { Input, InputNumber } from './form/Input';
import { Select } from './form/Select';
import { NumberRangeInput, TextArea } from './form/TextArea';
import { Container, Div, LinkBlock, NameContainer, Rectangle } from './layout/boxes';
import { Page } from './layout/Page';
import { TabsContainer } from './layout/TabsContainer';
import { Table } from './table/Table';
import { type PageElement, wrapElement } from './wrapElement';

/**
 * Shared by the titled form fields, so a path added here is resolved and watched for each of them.
 */
const field = ['value', 'label', ...titleStylePropNames];
const withPlaceholder = [...field, 'placeholder'];
/**
 * Gives paths such as `pagination.pageSize`. The object built from these paths replaces the one in
 * `props`, so a pagination field missing from this list doesn't reach `Table`.
 */
const pagination = ['current', 'show', 'pageSize', 'total'].map(name => `pagination.${name}`);
/**
 * `readsState` only drops the watch list. `wrapElement` still loops over the paths, so these texts
 * arrive resolved.
 */
const tableTexts = ['titleText', 'subtitleText', ...titleStylePropNames];

/** Elements of low-code pages by name, each with the properties that can be bound to the page's state. */
export const pageElements: Record<string, PageElement> = {
  Button: wrapElement(['value', 'hideBtn', 'danger', 'disabled', 'loading', 'shape', 'type'], Button),
  Cascader: wrapElement([...withPlaceholder, 'options'], Cascader),
  Checkbox: wrapElement([...field, 'options'], Checkbox),
  Container: wrapElement([], Container),
  DatePicker: wrapElement(withPlaceholder, DatePicker),
  DateRangePicker: wrapElement(withPlaceholder, DateRangePicker),
  Div: wrapElement([], Div),
  FileAttachment: wrapElement(['dataSource', 'baseUrl'], FileAttachment),
  FileUpload: wrapElement([...field, 'appName', 'appSecret'], FileUpload),
  HtmlBlock: wrapElement(['value'], HtmlBlock),
  Image: wrapElement(['imgSrc', 'imgFit', 'preview'], Image),
  Input: wrapElement(withPlaceholder, Input),
  InputNumber: wrapElement(withPlaceholder, InputNumber),
  Link: wrapElement(['value', 'jumpUrl'], Link),
  LinkBlock: wrapElement([], LinkBlock),
  NameContainer: wrapElement(['name', ...titleStylePropNames], NameContainer),
  NumberRangeInput: wrapElement(field, NumberRangeInput),
  Page: wrapElement([], Page),
  ProcedureFlow: wrapElement(['value', 'current'], ProcedureFlow),
  Radio: wrapElement(field, Radio),
  Rectangle: wrapElement([], Rectangle),
  Select: wrapElement([...withPlaceholder, 'options'], Select),
  Switch: wrapElement(field, Switch),
  Table: wrapElement(['props.columns', 'columns', 'data', ...pagination, ...tableTexts], Table, {
    readsState: true,
  }),
  TabsContainer: wrapElement([], TabsContainer),
  Text: wrapElement(['value', 'maxLines'], Text),
  TextArea: wrapElement(withPlaceholder, TextArea),
  TreeSelect: wrapElement([...withPlaceholder, 'treeData'], TreeSelect),
};
