import { loadAsync } from 'expo-font'
import { Platform } from 'react-native'

/** Loads the fonts under the family names that the design system uses. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    'FilsonProKivo-Regular': require('@expo-google-fonts/figtree/400Regular/Figtree_400Regular.ttf'),
    'FilsonProKivo-Medium': require('@expo-google-fonts/figtree/500Medium/Figtree_500Medium.ttf'),
    'FilsonProKivo-Bold': require('@expo-google-fonts/figtree/600SemiBold/Figtree_600SemiBold.ttf'),
    'FilsonProKivo-Black': require('@expo-google-fonts/figtree/900Black/Figtree_900Black.ttf'),
    // Android slants the regular one by itself.
    ...(Platform.OS === 'ios' && {
      'FilsonProKivo-Italic': require('@expo-google-fonts/figtree/400Regular_Italic/Figtree_400Regular_Italic.ttf'),
    }),
  })
}
