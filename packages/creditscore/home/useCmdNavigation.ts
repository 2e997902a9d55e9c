import { parse, toValidWebUrl } from '@pelloq/business/command';
import { openURL } from '@pelloq/platform/links';
import { Umeng } from '@pelloq/tracking/umeng';
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';

/**
 * Returns a function that opens the deep link of a banner, which leads to a screen or a web page. Ignores invalid links
 * and URLs that can't be opened.
 */
export function useCmdNavigation() {
  const navigation = useNavigation();

  function cmdNavigation(commandUrl: string, fallbackTitle?: string) {
    const command = parse(commandUrl);
    if (!command) return;
    const { action, data } = command;
    const open = (name: string, params: object) =>
      navigation.dispatch(
        data.type === 'navigate' ? CommonActions.navigate(name, params) : StackActions.push(name, params),
      );

    if (action === 'NATIVE_NAVIGATION' && data.name) {
      Umeng.eventWithLabel('NATIVE_NAVIGATION', data.name);
      open(data.name, data.params ?? {});
    }
    const url = action === 'OPEN_URL' && toValidWebUrl(data.url);
    if (!url) return;
    const isExternal = data.mode === 'browser';
    Umeng.eventWithLabel(isExternal ? 'browser' : 'HtmlLink', url);
    if (isExternal) openURL(url).catch(() => undefined);
    else open('HtmlLink', { url, title: data.title ?? fallbackTitle });
  }

  return { cmdNavigation };
}
