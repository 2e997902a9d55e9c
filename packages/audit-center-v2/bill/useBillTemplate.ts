import type { PageSchema } from '@pelloq/low-code-core';
import { AppURL } from '../paths';
import { useAnswerTo } from '../requests';

type Template = { itemValue?: string };

/** The page that an organisation shows bills of a form with. */
export function useBillTemplate(formCode: string, orgCode?: string) {
  const { data, ...query } = useAnswerTo<Template>(
    { url: AppURL.TEMPLATE },
    formCode ? { params: { formCode, orgCode } } : undefined,
    { empty: {} },
  );
  return { ...query, itemValue: data?.itemValue };
}

export function readSchema(itemValue?: string): PageSchema | undefined {
  return itemValue ? JSON.parse(itemValue)?.schema : undefined;
}

/** Whether there is nothing to draw: no page, or one without elements. */
export function isEmptyPage(schema?: PageSchema | null) {
  if (!schema) return true;
  return schema.component === 'Page' ? !schema.children?.length : !Object.keys(schema).length;
}
