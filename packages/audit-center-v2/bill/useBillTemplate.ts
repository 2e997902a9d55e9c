import type { PageSchema } from '@pelloq/low-code-core';
import { AppURL } from '../paths';
import { useAnswerTo } from '../requests';

type Template = { itemValue?: string };

/** The page that an organisation shows bills of a form with. */
export function useBillTemplate(formCode: string, orgCode?: string) {
  const { data, ...query } = useAnswerTo<Template>(
    { url: AppURL.TEMPLATE },
    formCode ? { params: { formCode, orgCode } } : undefined,
  );
  return { ...query, itemValue: data?.itemValue };
}

export function readSchema(itemValue?: string): PageSchema | undefined {
  return itemValue ? JSON.parse(itemValue)?.schema : undefined;
}
