import { useCurrentUserId } from '@/api-sdk/core'
import { useAddIbanMutation, useIbanQuery } from '@/api-sdk/es/claims'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { UpdateIban } from '@/shared/common-mobile/personal-info/UpdateIban'
import { useT } from '../../typed'

export default function RequestIbanScreen() {
  const t = useT()
  const userId = useCurrentUserId()
  const stored = useIbanQuery().data?.iban
  const { mutateAsync: addIban } = useAddIbanMutation()
  return (
    <UpdateIban
      iban={stored}
      title={t('app:postCare.requestIban.title')}
      description={stored ? undefined : t('app:postCare.requestIban.description')}
      apiUpdateIban={(iban) => addIban({ userId, iban })}
      onSaved={useCloseScreen()}
    />
  )
}
