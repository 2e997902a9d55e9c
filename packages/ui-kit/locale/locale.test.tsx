/*
 * Renders the hook and the consumer component with and without a provider, and pins down where the
 * two differ for a locale that has no code.
 */
import { render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { en_US, LocaleConsumer, LocaleProvider, type LocaleTexts, useLocaleConsumer } from '.';

test('uses Chinese without a provider and otherwise the provided language', () => {
  const english = ({ children }: { children: ReactNode }) => <LocaleProvider locale={en_US}>{children}</LocaleProvider>;
  const title = () => useLocaleConsumer('TreeSelect').componentLocal.title;
  // Without a provider the context is undefined, and the hook falls back to the Chinese table.
  expect(renderHook(title).result.current).toBe('请选择');
  expect(renderHook(title, { wrapper: english }).result.current).toBe('Please select');
});

test('uses the texts of a locale without a code in the hook, but not in the consumer component', () => {
  // Keeps all English texts and removes only the code.
  const table: LocaleTexts = { ...en_US, code: undefined };
  const wrapper = ({ children }: { children: ReactNode }) => <LocaleProvider locale={table}>{children}</LocaleProvider>;

  const { result } = renderHook(() => useLocaleConsumer('Tag'), { wrapper });
  // The hook replaces just the missing code, so English text comes with a Chinese code.
  expect(result.current).toEqual({ componentLocal: { title: 'Tag' }, localeCode: 'zh-CN' });

  const view = render(<LocaleConsumer componentName="Tag">{(tag, code) => `${tag?.title} ${code}`}</LocaleConsumer>, {
    wrapper,
  });
  // The component drops the whole table instead, so text and code are both Chinese.
  expect(view.container.textContent).toBe('标签 zh-CN');
});
