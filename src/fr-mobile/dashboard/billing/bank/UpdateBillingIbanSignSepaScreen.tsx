import { StackActions } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { Screen } from '@/design-system'
import { LoadingScreen } from '@/shared/common-mobile/screens/LoadingScreen'
import { SepaDocumentSigner } from '../../../signing/SepaDocumentSigner'
import type { FrScreen } from '../../../typed'

/** The signature service tells the insurer a moment after it tells us. */
const PAUSE_AFTER_SIGNATURE = 2000

export default function UpdateBillingIbanSignSepaScreen({
  navigation,
}: FrScreen<'UpdateBillingIbanSignSepa'>) {
  const [isSigned, setIsSigned] = useState(false)

  useEffect(() => {
    if (!isSigned) return undefined
    const showSuccess = () =>
      navigation.getParent()?.dispatch(StackActions.replace('UpdateBillingIbanSuccess'))
    const timer = setTimeout(showSuccess, PAUSE_AFTER_SIGNATURE)
    return () => clearTimeout(timer)
  }, [isSigned, navigation])

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={isSigned ? null : <Screen.BackButton />} />
      {isSigned ? (
        <LoadingScreen />
      ) : (
        <SepaDocumentSigner handleSuccess={() => setIsSigned(true)} handleCancel={navigation.goBack} />
      )}
    </Screen.Container>
  )
}
