import { CommonActions, useRoute } from '@react-navigation/native'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import type { LocalFile } from '@/platform/files'
import { useFrNavigation } from '../../../typed'

/** Opens the picker above the present page, and leads back to it with what was picked. `count`: the pages so far. */
export function usePickPage(onPicked: (page: LocalFile) => void) {
  const navigation = useFrNavigation()
  const route = useRoute()
  return (count: number) =>
    navigation.navigate('UploadDocument', {
      documentCounts: count,
      callbacks: keepCallbacks({
        handleUpload({ fileUri, fileName, mimeType }) {
          // First back, since the page may lead on from there.
          navigation.dispatch(CommonActions.navigate(route.name, route.params))
          onPicked({ fileUri, fileName, mimeType })
        },
      }),
    })
}
