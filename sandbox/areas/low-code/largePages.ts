/**
 * Fills a page by cycling through the element builders listed for a form code. The input on top
 * writes `state.form.typed`. The `Text` elements show that same value, so typing affects them all,
 * while inputs and selects are bound to fields of their own.
 */
const elementCount = 300;

const state = (value: string) => ({ type: 'Expression', value });
/**
 * Element 7 reads `state.form.field7`, so no two elements share a value. `props` comes last to let
 * `select` add its options.
 */
const bound = (component: string, index: number, props: object = {}) => ({
  id: `${component}_${index}`,
  component,
  props: { label: `第${index}项`, labelPos: 'row', value: state(`state.form.field${index}`), ...props },
});

const input = (index: number) => bound('Input', index);
const select = (index: number) => bound('Select', index, { options: state('state.kinds') });
const text = (index: number) => ({
  id: `Text_${index}`,
  component: 'Text',
  props: { value: state('state.form.typed') },
});

type CreateElement = (index: number) => object;

/** Pages with one text field and 300 elements below it, by form code. Used to measure typing speed. */
const largePages: Record<string, CreateElement[]> = {
  'large-inputs': [input],
  'large-selects': [select],
  'large-mixed': [input, select, text],
  'large-texts': [text],
};

export const largeFormCodes = Object.keys(largePages);

export function createLargePage(formCode: string) {
  const kinds = ['物资采购', '专业分包', '设备租赁', '劳务分包', '技术服务'];
  // An unknown code gives `undefined`, which the function returns. For `large-mixed`, index 4
  // picks builder 4 % 3 = 1, a select.
  const create = largePages[formCode];
  return (
    create && {
      id: 'Page',
      component: 'Page',
      children: [
        {
          id: 'typed',
          component: 'Input',
          props: { label: '输入', labelPos: 'row', value: state('state.form.typed') },
        },
        ...Array.from({ length: elementCount }, (_, index) => create[index % create.length](index)),
      ],
      dataSource: {
        list: [
          { type: 'variable', name: 'form', value: '{}' },
          {
            type: 'variable',
            name: 'kinds',
            value: JSON.stringify(kinds.map((label, index) => ({ label, value: index }))),
          },
        ],
      },
    }
  );
}
