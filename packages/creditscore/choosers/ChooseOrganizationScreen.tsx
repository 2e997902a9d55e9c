/*
 * Lets the user pick one organization in a tree and reports it on confirmation, then goes back.
 * Until then the choice stays in local state, so leaving the screen otherwise changes nothing for
 * the caller.
 */
import { BottomActionBar } from '@pelloq/forms/bottom-action-bar';
import { useState } from 'react';
import { View } from 'react-native';
import { CommonStyles } from '../look';
import { SingleBottomActionBtn } from '../look/bottom-buttons';
import type { CreditScreenProps } from '../routes';
import { OrgTreeView } from './OrgTreeView';

export function ChooseOrganizationScreen({ navigation, route }: CreditScreenProps<'ChooseOrganizationScreen'>) {
  const { callback, value, isCanEmpty = false } = route.params;
  const [chosen, setChosen] = useState(value);

  return (
    <View style={CommonStyles.container}>
      <OrgTreeView inputSelectedItem={chosen} outPutSelectedItem={setChosen} />
      <BottomActionBar>
        <SingleBottomActionBtn
          title="确认"
          disabled={!chosen && !isCanEmpty}
          onPress={() => {
            // Without a choice, which only isCanEmpty permits, the caller gets an empty object
            // instead of undefined.
            callback?.(chosen ?? {});
            navigation.goBack();
          }}
        />
      </BottomActionBar>
    </View>
  );
}
