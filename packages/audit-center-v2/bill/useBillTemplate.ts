import type { PageSchema } from '@pelloq/low-code-core';
import { AppURL } from '../paths';
import { useParameterizedQuery } from '../requests';

type Template = { itemValue?: string };

/**
 * Loads the low-code page template for a type of document (`formCode`). Each organization can have its own template.
 */
export function useBillTemplate(formCode: string, orgCode?: string) {
  const { data, ...query } = useParameterizedQuery<Template>(
    { url: AppURL.TEMPLATE },
    formCode ? { params: { formCode, orgCode } } : undefined,
    { empty: {} },
  );
  return { ...query, itemValue: data?.itemValue };
}

export function parsePageSchema(itemValue?: string): PageSchema | undefined {
  return itemValue ? JSON.parse(itemValue)?.schema : undefined;
}

/** Whether a page has nothing to render, because it is missing or has no elements. */
export function isPageSchemaEmpty(schema?: PageSchema | null) {
  if (!schema) return true;
  return schema.component === 'Page' ? !schema.children?.length : !Object.keys(schema).length;
}
