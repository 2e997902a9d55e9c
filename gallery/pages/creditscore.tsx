/*
 * Runs the selection screens in a navigator of their own and prints what they return. A button
 * pushes a route with its parameters, the screen answers through a callback, and the answer is
 * stored in one record under the screen's name. Some screens get their previous answer back as a
 * parameter the next time they are opened.
 */
import { generateRouter } from '@pelloq/creditscore/Root';
import { type CreditRoutes, CreditscoreRouterNames } from '@pelloq/creditscore/routes';
import { createStackNavigator } from '@pelloq/navigation';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { ORGANIZATION_MERRIDAN_CODE } from '@pelloq/records/rights';
import { Button } from '@pelloq/ui-kit/button';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { WithSandbox } from '../WithSandbox';

export const title = 'Evaluation choosers';

const Stack = createStackNavigator();
const organizationCode = '00010003';
// Runs at module load, before Page can render, and stores the same code that the parameters below
// pass to the screens.
KeyValueStorage.setItem(ORGANIZATION_MERRIDAN_CODE, organizationCode);

/**
 * Choosers has to be a screen inside the navigator, since its useNavigation call needs the
 * surrounding navigation context. Disabling documentTitle keeps the navigation container from
 * renaming the browser tab after the current screen.
 */
export const Page = () => (
  <WithSandbox user="buyer">
    <OverlayHost>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator>
          <Stack.Screen name="Choosers" component={Choosers} />
          {generateRouter(Stack)}
        </Stack.Navigator>
      </NavigationContainer>
    </OverlayHost>
  </WithSandbox>
);

/** Opens each selection screen with its previous result, and displays the new one. */
function Choosers() {
  const navigation = useNavigation<NativeStackNavigationProp<CreditRoutes>>();
  const [choices, setChoices] = useState<Record<string, unknown>>({});
  // Takes the name first and the choice later, so the returned function can travel to the screen
  // as its callback. Updating from the previous record keeps the other screens' answers, even if
  // several renders passed since the button was pressed.
  const saveChoice = (name: string) => (choice: unknown) => setChoices(before => ({ ...before, [name]: choice }));
  // Gives undefined until that screen has answered. Choice is inferred from where the result is
  // used and isn't checked at run time.
  const getLastChoice = <Choice,>(name: string) => choices[name] as Choice;

  // Rebuilt on each render, so a press sends the latest answers. A key is the button's text, the
  // lookup into CreditscoreRouterNames and the name the answer is saved under, so it must match
  // the name passed to getLastChoice.
  const parameters = {
    ChooseOrganizationScreen: { value: getLastChoice('ChooseOrganizationScreen') },
    ChooseProjectScreen: { organizationCode },
    ChooseContractScreen: { organizationCode, contractDetail: getLastChoice('ChooseContractScreen') },
    ChooseSupplierScreen: { organizationCode, includeChildrenOrg: true },
    ChooseCategoryScreen: {},
    ChooseCategorySuppilerScreen: { organizationCode },
    ChooseCategoryScreenV2: { multiDefaultData: getLastChoice('ChooseCategoryScreenV2') },
    ChooseRuleScreen: { organizationCode },
  };

  // The same saving function goes out as both callback and multiCallBack, so an answer through
  // either lands under the same name. The casts to a single route let one push call serve screens
  // with different parameter types.
  return (
    <ScrollView>
      {Object.entries(parameters).map(([name, params]) => (
        <Button
          key={name}
          onPress={() =>
            navigation.push(
              CreditscoreRouterNames[name as keyof typeof parameters] as 'ChooseCategoryScreen',
              {
                ...params,
                callback: saveChoice(name),
                multiCallBack: saveChoice(name),
              } as CreditRoutes['ChooseCategoryScreen'],
            )
          }
        >
          {name}
        </Button>
      ))}
      <Text>{JSON.stringify(choices, null, 2)}</Text>
    </ScrollView>
  );
}
