import { isSameId } from '@/api-sdk/core'
import { useEditPartnerCivilStatusMutation, type CivilStatus, type EsDependent } from '@/api-sdk/es/family'
import { SelectInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type EsScreen } from '../../../typed'
import { CIVIL_STATUSES, civilStatusKey } from '../family/civilStatus'
import { TaxExplanation } from '../family/TaxExplanation'
import { useFamily } from '../useFamily'

export default function UpdatePartnerCivilStatusScreen({ route }: EsScreen<'UpdatePartnerCivilStatus'>) {
  const { query, primary, dependents } = useFamily()
  const partner = dependents.find(({ user }) => isSameId(user.id, route.params.userId))
  if (!primary || !partner) return <PendingPage queries={[query]} mayBeGone />
  return <CivilStatusForm partner={partner} primary={primary} />
}

/** It starts on what is stored: a member's taxes depend on it, so no press may change it unasked. */
function CivilStatusForm({ partner, primary }: Record<'partner' | 'primary', EsDependent>) {
  const t = useT()
  const edit = useEditPartnerCivilStatusMutation()
  const onSaved = useCloseScreen()
  const stored = partner.civilStatusWithPrimary
  const form = useForm<{ civilStatus: CivilStatus | null }>({
    initialValues: { civilStatus: stored },
    areStored: true,
    onSubmit: ({ civilStatus }) =>
      civilStatus &&
      save('civil status', edit.mutateAsync({ userId: partner.user.id, civilStatus }), onSaved),
  })
  return (
    <FormPage
      title={t('app:civilStatus.editCivilStatus.title')}
      form={form}
      isSaveWanted={form.values.civilStatus !== stored}
      onSaved={onSaved}
    >
      <SelectInput
        {...form.field('civilStatus')}
        label={t('app:civilStatus.civilStatusWithPartner', { partnerFirstName: primary.user.firstName })}
        items={CIVIL_STATUSES.map((value) => ({ value, label: t(civilStatusKey(value)) }))}
      />
      <TaxExplanation label={t('app:civilStatus.editCivilStatus.infoTitle')} />
    </FormPage>
  )
}
