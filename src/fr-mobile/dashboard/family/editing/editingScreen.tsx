/*
 * Lets a page that edits one person render only after WithPerson has supplied that person and the
 * family, and only if the signed-in user may edit them. Anyone else gets a refusal instead, which
 * names whom to ask when a name is known. The route's params decide which person it is.
 */
import type { ComponentType } from 'react'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { Text } from '@/design-system'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { keeperOf, mayEdit, nameToAsk } from '../../../policy/mayEdit'
import { useT } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { WithPerson, type PersonProps } from '../WithPerson'

type Params = { insuranceProfileId: Id } | { userId: Id } | { ibanOwnerUserId: string }

/** Makes the screen on which a page changes something about one person, for whoever may. */
export const editingScreen = (Page: ComponentType<PersonProps>) =>
  function EditingScreen({ route: { params } }: { route: { params: Params } }) {
    // The policy is asked about the signed-in user, who is often not the person in the params.
    const userId = useCurrentUserId()
    return (
      <WithPerson {...('ibanOwnerUserId' in params ? { userId: params.ibanOwnerUserId } : params)}>
        {({ person, family }) =>
          mayEdit(person, family, userId) ? (
            <Page person={person} family={family} />
          ) : (
            <CannotEditProfile keeper={keeperOf(person, family)} />
          )
        }
      </WithPerson>
    )
  }

/**
 * Without a name from nameToAsk, the sentence with the owner is left out; the contact link is
 * there either way.
 */
export function CannotEditProfile({ keeper }: { keeper?: Beneficiary }) {
  const t = useT()
  const owner = nameToAsk(keeper)
  return (
    <StepPage emoji="🔐" title={t('app:updateBeneficiaryProfileScreen.body.unauthorized.title')}>
      <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.first')}</Text>
      {owner ? (
        <Text>{t('app:updateBeneficiaryProfileScreen.body.unauthorized.second', { owner })}</Text>
      ) : null}
      <ContactUsLink display="double-question-mark" />
    </StepPage>
  )
}
