import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack'
import { Button } from '../buttons/Button'
import { Screen } from '../screen/Screen'
import { BottomSheet } from './BottomSheet'

type Routes = { Care: undefined; NotCovered: undefined; Cover: undefined }
type Props = NativeStackScreenProps<Routes>
const Stack = createNativeStackNavigator<Routes>()

const Care = ({ navigation }: Props) => (
  <Screen.Container backgroundColor="white">
    <Screen.Nav />
    <Screen.Title title="What care was it for?" />
    <Screen.Wrapper>
      <Button variant="secondary" onPress={() => navigation.navigate('NotCovered')}>
        Spa treatment
      </Button>
    </Screen.Wrapper>
  </Screen.Container>
)

const NotCovered = ({ navigation }: Props) => (
  <BottomSheet.View title="This isn’t covered" closeButton="close">
    <BottomSheet.Actions>
      <Button onPress={() => navigation.navigate('Cover')}>See my cover</Button>
    </BottomSheet.Actions>
  </BottomSheet.View>
)

const Cover = () => (
  <Screen.Container backgroundColor="white">
    <Screen.Nav leftItem={<Screen.BackButton />} />
    <Screen.Title title="Your cover" />
  </Screen.Container>
)

export function SheetRouteExample() {
  return (
    <Screen.Container fullscreen={false} style={{ height: 360, marginHorizontal: -16 }}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Care" component={Care} />
            <Stack.Screen
              name="NotCovered"
              component={NotCovered}
              options={{ presentation: 'transparentModal', animation: 'none' }}
            />
            <Stack.Screen name="Cover" component={Cover} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </Screen.Container>
  )
}
