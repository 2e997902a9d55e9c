/*
 * Registers a two-screen app as the root component: a text field on the first screen, and its
 * value shown on the second. The typed name lives in the state of First and travels to Second as a
 * navigation parameter, so the screens share no other state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';

/**
 * Second requires a name, so navigating to it without one is a type error.
 */
type Routes = { First: undefined; Second: { name: string } };

const Stack = createNativeStackNavigator<Routes>();

function First({ navigation }: NativeStackScreenProps<Routes, 'First'>) {
  const [name, setName] = useState('');
  return (
    <View>
      <TextInput placeholder="name" value={name} onChangeText={setName} />
      <Pressable onPress={() => navigation.navigate('Second', { name })}>
        <Text>go</Text>
      </Pressable>
    </View>
  );
}

const Second = ({ route }: NativeStackScreenProps<Routes, 'Second'>) => <Text>{route.params.name}</Text>;

/** The smallest possible app with the same libraries. The benchmark compares the real app with it. */
function Floor() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

registerRootComponent(Floor);
