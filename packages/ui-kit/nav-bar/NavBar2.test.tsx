/*
 * Checks which texts `NavBar2` renders, and whether its back button remains, for custom views,
 * false and empty strings.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { NavBar2, type NavBar2Props } from './NavBar2';

const customView = <Text>自己的</Text>;
const noViews = { leftView: false, centerView: false, rightView: false };

// The expected texts follow the render order: title, left, right. An omitted text falls back to
// the locale, but an empty one stays empty.
test.each<{ props: NavBar2Props; texts: string; hasBack?: boolean }>([
  { props: {}, texts: '标题' },
  { props: { title: '我的相册', ...noViews }, texts: '我的相册' },
  { props: { showText: true, ...noViews }, texts: '标题返回按钮' },
  { props: { showText: true, leftText: '', rightText: '' }, texts: '标题' },
  { props: { showText: true, leftView: customView }, texts: '标题自己的按钮', hasBack: false },
  { props: { showText: true, centerView: customView, rightView: customView }, texts: '自己的返回自己的' },
])('replaces texts by custom views, but not by false: $texts', ({ props, texts, hasBack = true }) => {
  const { container } = render(<NavBar2 {...props} />);
  // Keeps only letters, so glyphs that an icon may render as text don't count.
  expect(container.textContent?.replace(/[^\p{L}]/gu, '')).toBe(texts);
  expect(screen.queryByRole('button', { name: '返回' }) !== null).toBe(hasBack);
});
