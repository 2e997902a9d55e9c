import { parse, toWebAddress } from '@pelloq/business/command';
import { openURL } from '@pelloq/platform/links';
import { Umeng } from '@pelloq/tracking/umeng';
import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';

/** Runs the commands of the evaluation's banners. What it can't read or open it leaves alone. */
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
    const url = action === 'OPEN_URL' && toWebAddress(data.url);
    if (!url) return;
    const isOutside = data.mode === 'browser';
    Umeng.eventWithLabel(isOutside ? 'browser' : 'HtmlLink', url);
    if (isOutside) openURL(url).catch(() => undefined);
    else open('HtmlLink', { url, title: data.title ?? fallbackTitle });
  }

  return { cmdNavigation };
}
