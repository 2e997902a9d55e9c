/*
 * Shows the assessments in two tabs, without and with an appeal, below a header that the screen
 * draws itself. The status label from the route goes to both tabs as their initial filter. Users
 * with the edit permission also get two buttons that lead to the supplier lists for new records.
 * Gaining focus triggers the revert of failed submissions, and gaining focus or switching tabs
 * emits the refresh event.
 */
import { HEADER_HEIGHT } from '@pelloq/navigation';
import { useOnScreenFocus } from '@pelloq/records/on-screen-focus';
import { withSharedData } from '@pelloq/records/with-shared-data';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { SwipeTabs } from '@pelloq/ui-kit/swipe-tabs';
import { Text } from '@pelloq/ui-kit/text';
import { Touchable } from '@pelloq/ui-kit/touchable';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRevertSubmissionsOnFailure } from '../assess/useRevertSubmissionsOnFailure';
import { Colors } from '../look';
import { TwoBottomActionBtn } from '../look/bottom-buttons';
import { CreditscoreIconFont } from '../look/icons';
import type { CreditScreenProps } from '../routes';
import { KEYS_REFRESH_CREDIT_SCORE_LIST, PermissionKeys } from '../service/keys';
import { evaluationServiceUserData, useUser } from '../service/useUser';
import { AppealedContent, NotAppealContent } from './AssessListContent';

const tabs = [
  { key: 'Appeal', title: '未申诉', Content: NotAppealContent },
  { key: 'Appealed', title: '已申诉', Content: AppealedContent },
];

/**
 * Wrapping the component above its definition works because function declarations are hoisted. A
 * `const` arrow function in its place would throw when the module loads.
 */
export const CreditscoreListScreen = withSharedData(evaluationServiceUserData, AssessmentLists);

function AssessmentLists({ navigation, route }: CreditScreenProps<'CreditscoreListScreen'>) {
  const insets = useSafeAreaInsets();
  const { canUseByFunctionKey } = useUser();
  const [index, setIndex] = useState(0);
  // A layout effect hides the navigator's header before the screen is painted; a normal effect
  // could let it flash up above the custom one.
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
  useVisitEvents(index);
  useOnScreenFocus(useRevertSubmissionsOnFailure().revertAll);

  return (
    <View style={[styles.screen, { paddingTop: insets.top }]}>
      <SwipeTabs
        tabs={tabs}
        index={index}
        onIndexChange={setIndex}
        color={Colors.PrimaryColor}
        lineWidth={20}
        barStyle={styles.bar}
        renderLabel={({ title }, isActive) => (
          <Text style={[styles.label, isActive && styles.activeLabel]}>{title}</Text>
        )}
        renderScene={({ Content }) => <Content statusStr={route.params?.statusStr} />}
      />
      <Touchable
        aria-label="返回"
        onPress={() => requestAnimationFrame(() => navigation.goBack())}
        style={[styles.back, { top: insets.top }]}
      >
        <CreditscoreIconFont name="creditscore-navbar_return" size={22} color={Colors.PrimaryFontColor} />
      </Touchable>
      {canUseByFunctionKey(PermissionKeys.edit) && (
        <TwoBottomActionBtn
          leftBtn={{ title: '新增履约', onPress: () => navigation.push('AppointSupplierList') }}
          rightBtn={{ title: '新增信用', onPress: () => navigation.push('CreditSupplierList') }}
        />
      )}
    </View>
  );
}

/**
 * Emits an event when the user opens this screen or switches the tab. Other apps that use this package listen for it to
 * reload their own screens.
 */
function useVisitEvents(tabIndex: number) {
  const isFocused = useIsFocused();
  const { emit } = useEmitter(KEYS_REFRESH_CREDIT_SCORE_LIST);
  // The effect event always calls the latest `emit` without making it a dependency, so a new
  // function identity doesn't cause another event. The unused parameter gives the effect a reason
  // to depend on the tab.
  const emitVisit = useEffectEvent((_tabIndex: number) => emit());
  // Opening the screen emits once, and so does each tab switch while it is focused. Leaving for
  // another screen emits nothing, but coming back emits again.
  useEffect(() => {
    if (isFocused) emitVisit(tabIndex);
  }, [isFocused, tabIndex]);
}

/**
 * Width of the back button and also the side margin of the tab bar, so the two don't overlap. The
 * button is positioned absolutely and ignores the screen's padding, which is why it gets the top
 * inset separately.
 */
const SIDE = 44;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  bar: { height: HEADER_HEIGHT, marginHorizontal: SIDE },
  label: { fontSize: 18, color: Colors.PlaceholderTextColor },
  activeLabel: { fontWeight: 'bold', color: Colors.LinkColor },
  back: {
    position: 'absolute',
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: HEADER_HEIGHT,
  },
});
