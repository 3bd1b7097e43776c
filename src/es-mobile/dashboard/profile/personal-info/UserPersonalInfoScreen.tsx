import { isSameId } from '@/api-sdk/core'
import type { EsDependent } from '@/api-sdk/es/family'
import { fullNameOf } from '@/foundation/strings'
import { getDependentEmoji } from '@/shared/common-mobile/family/dependentEmoji'
import { mayEditPerson } from '@/shared/common-mobile/personal-info/rights'
import { UpdateLanguage } from '@/shared/common-mobile/personal-info/rows'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useOpen, useT, type EsScreen } from '../../../typed'
import { civilStatusKey } from '../family/civilStatus'
import { useFamily } from '../useFamily'
import { DependentPersonalInfoRow } from './DependentPersonalInfoRow'
import { PersonRows } from './PersonRows'

export default function UserPersonalInfoScreen({ route }: EsScreen<'UserPersonalInfo'>) {
  const { query, dependents, viewer, primary } = useFamily()
  const dependent = dependents.find(({ id }) => isSameId(id, route.params.dependentId))
  if (!dependent || !viewer) return <PendingPage queries={[query]} mayBeGone />
  return (
    <ScreenContainer title={dependent.user.firstName} titleEmoji={getDependentEmoji(dependent)}>
      <DependentPersonalInfo dependent={dependent} currentUserDependent={viewer} primaryDependent={primary} />
    </ScreenContainer>
  )
}

interface People {
  dependent: EsDependent
  currentUserDependent: EsDependent
  /** Absent once the holder has died or left the policy. */
  primaryDependent?: EsDependent
}

function DependentPersonalInfo({ dependent, currentUserDependent, primaryDependent }: People) {
  const t = useT()
  const open = useOpen()
  const { displayIntercomComposer } = useDisplayIntercom()
  const mayEdit = mayEditPerson(currentUserDependent.type, dependent.type)
  return (
    <>
      <PersonRows user={dependent.user} mayEdit={mayEdit} showsAddress={dependent.type === 'primary'} />
      {dependent.type === 'partner' && primaryDependent && (
        <DependentPersonalInfoRow
          label={t('app:civilStatus.civilStatusWithPartner', {
            partnerFirstName: primaryDependent.user.firstName,
          })}
          value={t(civilStatusKey(dependent.civilStatusWithPrimary))}
          onPressEdit={mayEdit ? open('UpdatePartnerCivilStatus', { userId: dependent.user.id }) : undefined}
        />
      )}
      {dependent.id === currentUserDependent.id && <UpdateLanguage />}
      {/* Nobody can change a birth date here, on which the cover and its price depend. */}
      <MistakeLink
        onWrite={() =>
          displayIntercomComposer(t('app:personalInfo.mistake', { name: fullNameOf(dependent.user) }))
        }
      />
    </>
  )
}
