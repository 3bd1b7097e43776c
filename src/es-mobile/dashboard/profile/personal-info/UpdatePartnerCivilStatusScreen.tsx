import { useEditPartnerCivilStatusMutation, type CivilStatus } from '@/api-sdk/es/family'
import { SelectInput } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { FormPage } from '@/shared/common-mobile/personal-info/FormPage'
import { save } from '@/shared/common-mobile/personal-info/save'
import { useT, type EsScreen } from '../../../typed'
import { CIVIL_STATUSES, civilStatusKey } from '../family/civilStatus'
import { TaxExplanation } from '../family/TaxExplanation'
import { Pending } from '../Pending'
import { useFamily } from '../useFamily'

export default function UpdatePartnerCivilStatusScreen({ route }: EsScreen<'UpdatePartnerCivilStatus'>) {
  const t = useT()
  const { query, primary } = useFamily()
  const edit = useEditPartnerCivilStatusMutation()
  const onSaved = useCloseScreen()
  const form = useForm<{ civilStatus: CivilStatus }>({
    initialValues: { civilStatus: 'married' },
    onSubmit: ({ civilStatus }) =>
      save('civil status', edit.mutateAsync({ userId: route.params.userId, civilStatus }), { onSaved }),
  })

  if (!primary) return <Pending sources={[query]} />
  return (
    <FormPage title={t('app:civilStatus.editCivilStatus.title')} form={form} isSaveWanted>
      <SelectInput
        {...form.field('civilStatus')}
        label={t('app:civilStatus.civilStatusWithPartner', { partnerFirstName: primary.user.firstName })}
        items={CIVIL_STATUSES.map((value) => ({ value, label: t(civilStatusKey(value)) }))}
      />
      <TaxExplanation label={t('app:civilStatus.editCivilStatus.infoTitle')} />
    </FormPage>
  )
}
