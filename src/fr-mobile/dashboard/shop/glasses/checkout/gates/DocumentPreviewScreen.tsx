import { Screen } from '@/design-system'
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

  function choose(justification?: typeof file) {
    updateCheckout({ justification })
    navigation.popTo('EyewearCheckoutAniFirstMonth')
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
      onConfirm={choose}
      notSent={t('eyewear:checkout.aniFirstMonth.notSent')}
    />
  )
}
