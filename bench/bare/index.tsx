import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';

// eslint-disable-next-line no-restricted-imports -- it stands for the toolkit alone.
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();
const Home = () => <Text role="tab">首页</Text>;

/** An app of the same packages that does nothing: what the real one is measured against. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Home" component={Home} />
    </Stack.Navigator>
  </NavigationContainer>
));
