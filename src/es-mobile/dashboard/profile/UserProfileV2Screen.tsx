import { useState } from 'react'
import { listedSoFar } from '@/api-sdk/core'
import { filterInsuranceProductEnrollment, useGetUserEnrollments } from '@/api-sdk/es/enrollments'
import { useGetUserPaymentCard } from '@/api-sdk/es/paymentCard'
import { Box, ListItem, Loader, Screen } from '@/design-system'
import { UserProfileDependentInvitePartnerButton } from '@/shared/common-mobile/family/adding/DependentInvite'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useEnrollmentTypes, useGetUserBenefits } from '../../member/enrollments'
import { useOpen, useT } from '../../typed'
import { useFamily } from './useFamily'

/** The profile of a member with a health product. */
export function UserProfileV2Screen() {
  const t = useT()
  const open = useOpen()
  const { query, dependents, viewer, partner } = useFamily()
  const [chosenId, setChosenId] = useState<number>()
  const dependent = dependents.find(({ id }) => id === chosenId) ?? viewer

  if (query.isLoading)
    return (
      <Box sx={{ height: 240, alignItems: 'center', justifyContent: 'center' }}>
        <Loader />
      </Box>
    )
  return (
    <>
      {viewer && (
        <UserProfileDependentsBar
          currentUser={viewer.user}
          dependents={dependents}
          currentSelectedTab={dependent}
          onDependentChange={({ id }) => setChosenId(id)}
          onAddDependentPress={open('AddDependentHome')}
        />
      )}
      <Screen.Wrapper>
        {(!viewer || query.error || query.isIncomplete) && (
          <IncompleteNotice message={t('app:profile.tab.familyNotLoaded')} onRetry={query.refetch} />
        )}
        {viewer?.type === 'primary' && (
          <UserProfileDependentInvitePartnerButton
            partner={partner?.user}
            onPress={open('DependentInvite')}
          />
        )}
        {dependent && (
          <ListItem
            title={t('userProfile:profile.tab.dependentPersonalInfo')}
            subtitle={t('userProfile:profile.tab.dependentPersonalInfoSubtitle', {
              firstName: dependent.user.firstName,
            })}
            decorProps={{ type: 'icon', visual: 'Profile', variant: 'green-to-blue', size: 'size32' }}
            onPress={open('UserPersonalInfo', { dependentId: dependent.id })}
          />
        )}
        {dependent === viewer && <OwnRows />}
      </Screen.Wrapper>
    </>
  )
}

/** They need nothing of the family's list, so they stay when that has failed. */
function OwnRows() {
  const t = useT()
  const open = useOpen()
  const products = listedSoFar(useGetUserEnrollments().data).filter(filterInsuranceProductEnrollment)
  const { hasPayment } = useGetUserBenefits()
  // A payment card may outlast the benefits, and can then still be lost.
  const { data: card, error } = useGetUserPaymentCard()
  const hasCards = useEnrollmentTypes().includes('kivo_tirvela') || hasPayment || card?.id || error
  const openCards = open('ProfileCards')
  return (
    <>
      {hasCards && openCards && (
        <ListItem
          title={t('app:cards.title')}
          subtitle={t('app:profile.tab.cardsSubtitle')}
          decorProps={{ type: 'icon', visual: 'Card', variant: 'blue-to-pink', size: 'size32' }}
          onPress={openCards}
        />
      )}
      {products.map(({ id: enrollmentId, type }) => (
        <ListItem
          key={enrollmentId}
          title={t('app:personalInsuranceDocuments.title')}
          subtitle={t(
            products.length > 1
              ? (`app:benefits.${type === 'kivo_dravo' ? 'dravo' : 'tirvela'}.title` as const)
              : 'app:personalInsuranceDocuments.subtitle',
          )}
          decorProps={{ type: 'icon', visual: 'Document', variant: 'orange-to-purple', size: 'size32' }}
          onPress={open('UserPersonalInsuranceDocumentsScreen', { enrollmentId })}
        />
      ))}
    </>
  )
}
