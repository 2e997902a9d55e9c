// biome-ignore-all lint/suspicious/noTemplateCurlyInString: filled in by the form item
import { CodeConstructor, RuleCheckerCon, type ValidateRule } from '..';

/**
 * `rest` is spread last, so a row can override `isChecked` with false to switch its rule off.
 */
const rule = (type: string, rest: Partial<ValidateRule> = {}): ValidateRule => ({ type, isChecked: true, ...rest });
/**
 * Passing this `util` to `doCheck` sends custom rules through `runCode`. Without it, the rule is
 * compiled with page globals of its own.
 */
const { _utils: util } = new CodeConstructor();

// Each row gives the item type, rules, value and expected tip, where undefined means the check
// passes. A tip set on the rule wins over the default one. `maxLength` on `InputNumber` is found
// through the fallback to the `Input` rules, so '1234' fails a limit of 3. `Detail` still fails
// `notNull` here, because its undefined entry makes `getRuleInfo` fall back to the common rule.
test.each<[string, ValidateRule[], unknown, string | undefined]>([
  ['Input', [rule('notNull'), rule('maxLength', { param: 5 })], '', '${name}是必填的'],
  ['Input', [rule('notNull', { tips: '请填写' })], undefined, '请填写'],
  ['Input', [rule('notNull', { isChecked: false })], '', undefined],
  ['TextArea', [rule('maxLength', { param: 5 })], 'abcdef', '${name}不满足最大长度限制'],
  ['Input', [rule('maxLength', { param: 5 })], 'abcde', undefined],
  ['Input', [rule('minLength', { param: 0 })], undefined, undefined],
  ['Input', [rule('minLength', { param: 1 })], undefined, '${name}不满足最小长度限制'],
  ['InputNumber', [rule('maxValue', { param: 10 })], '9', undefined],
  ['InputNumber', [rule('minValue', { param: 1 })], 0, '${name}不能小于最小值'],
  ['InputNumber', [rule('minValue', { param: 1 })], '', undefined],
  ['InputNumber', [rule('maxLength', { param: 3 })], '1234', '${name}不满足最大长度限制'],
  ['DateRangePicker', [rule('notNull')], ['2024-1-1', ''], '${name}是必填的'],
  ['Editor', [rule('notNull')], '<p><br></p>', '${name}是必填的'],
  ['Select', [rule('notNull')], [], '${name}是必填的'],
  ['Detail', [rule('notNull')], [], '${name}是必填的'],
  ['Select', [rule('customFunc'), rule('unknown')], 1, undefined],
  ['Input', [rule('customFunc', { param: 3, func: '(value, least) => value > least' })], 3, '${name}不满足自定义规则'],
  ['Input', [rule('customFunc', { func: 'not a function' })], 3, '自定义函数解析错误'],
])('validates %s with the rules %j and the value %j: %s', (type, rules, value, tips) => {
  const checker = new RuleCheckerCon();
  expect(checker.doCheck(type, rules, value)).toEqual(tips ? { isPass: false, tips } : { isPass: true });
  expect(checker.fetchAllResult).toBe(!tips);
});

// A rule that throws makes `runCode` return the rule's source, which counts as a failed check with
// the default tip. A rule that returns nothing has no answer, so it gives the parse error tip
// instead.
test.each([
  ['() => ({ isPass: false, tips: "太少" })', '太少'],
  ['() => ({ isPass: true })', undefined],
  ['() => false', '${name}不满足自定义规则'],
  ['() => { throw 1 }', '${name}不满足自定义规则'],
  ['() => {}', '自定义函数解析错误'],
])('validates with a custom rule: %s', (func, tips) => {
  const result = new RuleCheckerCon().doCheck('Input', [rule('customFunc', { func })], 1, false, util);
  expect(result.tips).toBe(tips);
  expect(result.isPass).toBe(!tips);
});

test('stops the timers of a custom rule after the check', async () => {
  const value = { count: 0 };
  // The interval would raise `count` within the 20 ms wait below if `doCheck` didn't stop the
  // page's timers once the rule has returned.
  const func = 'value => { setInterval(() => value.count++, 1); return true }';
  new RuleCheckerCon().doCheck('Input', [rule('customFunc', { func })], value);
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(value.count).toBe(0);
});

test('offers the rules of an item type', () => {
  const offered = (type: string) => new RuleCheckerCon().getFuncList(type).map(({ type: key }) => key);
  expect(offered('Input')).toEqual(['notNull', 'customFunc', 'maxLength', 'minLength']);
  expect(offered('Editor')).toEqual(['notNull', 'customFunc']);
  // Here the undefined `notNull` of `Detail` overwrites the common rule when the two sets are
  // spread together, so it isn't offered.
  expect(offered('Detail')).toEqual(['customFunc']);
  expect(offered('Radio')).toEqual(['notNull', 'customFunc']);
});

test('includes every subscribed item in a form check', () => {
  const checker = new RuleCheckerCon();
  const asked: unknown[] = [];
  const item = (ids: unknown) => {
    asked.push(ids);
    // The empty value fails `notNull`, which sets `fetchAllResult` to false while the event is
    // still being emitted. `fetchAllCheck` then returns that result.
    checker.doCheck('Input', [rule('notNull')], '');
  };
  checker.on('formItemCheck', item);
  checker.once('formItemCheck', ids => asked.push(['once', ids]));
  expect(checker.fetchAllCheck(['a'])).toBe(false);
  checker.off('formItemCheck', item);
  // By now `item` is unsubscribed and the `once` listener is used up. Nothing fails the check, so
  // the result stays at the true it was reset to.
  expect(checker.fetchAllCheck()).toBe(true);
  expect(asked).toEqual([['a'], ['once', ['a']]]);
});
