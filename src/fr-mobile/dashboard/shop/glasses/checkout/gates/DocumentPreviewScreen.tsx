import { Screen } from '@/design-system'
import { useIsMounted } from '@/foundation/hooks'
import type { LocalFile } from '@/platform/files'
import { toOneFile } from '@/shared/common-mobile/papers/sending/toOneFile'
import { useT, type FrScreen } from '../../../../../typed'
import { PaperPages } from '../../../optics/PaperPages'
import { useGlassesCheckout } from '../context'

/** A proof that was just chosen, or is to be looked at again, before it is sent. */
export default function DocumentPreviewScreen({
  navigation,
  route,
}: FrScreen<'EyewearCheckoutDocumentPreview'>) {
  const t = useT()
  const { updateCheckout } = useGlassesCheckout()
  const { file, isPicked } = route.params
  const isMounted = useIsMounted()

  function choose(justification?: typeof file) {
    updateCheckout({ justification })
    navigation.popTo('EyewearCheckoutAniFirstMonth')
  }
  async function keep(pages: readonly LocalFile[]) {
    const proof = await toOneFile(pages)
    // The member may have gone back while the pages were being joined.
    if (isMounted.current) choose(proof)
  }
  return (
    <PaperPages
      first={file}
      isKept={isPicked}
      rightItem={
        isPicked && (
          <Screen.NavButton
            visual="Trash"
            color="negative700"
            accessibilityLabel={t('eyewear:documentPreview.buttonRemove')}
            onPress={() => choose()}
          />
        )
      }
      onConfirm={keep}
      notSent={t('eyewear:checkout.aniFirstMonth.notSent')}
    />
  )
}
