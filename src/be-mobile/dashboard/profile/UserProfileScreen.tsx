import { useState } from 'react'
import { Box, Button, ListItem, Loader, Screen } from '@/design-system'
import { useContractInfoQuery } from '@/api-sdk/be/cover'
import { UserProfileDependentInvitePartnerButton } from '@/shared/common-mobile/family/adding/DependentInvite'
import { UserProfileDependentsBar } from '@/shared/common-mobile/family/UserProfileDependentsBar'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useMayExtendCover } from '../../member/useMayExtendCover'
import { ContactUsLink } from '../../support/ContactUsLink'
import { useOpen, useT, type BeScreen } from '../../typed'
import { CoverNotLoaded } from '../coverage/delays/CoverNotLoaded'
import { partnerOf } from '../family/people'
import { ProfileNotices } from '../family/ProfileNotices'
import { Card } from './cards/Card'
import { DependentRows } from './DependentRows'
import { useFamily } from './useFamily'
import { UserProfileWrapper } from './UserProfileWrapper'

export default function UserProfileScreen({ navigation, route }: BeScreen<'Profile'>) {
  const t = useT()
  const open = useOpen()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const { query, dependents, viewer } = useFamily()
  const mayExtendCover = useMayExtendCover()
  const isPrimary = viewer?.type === 'primary'
  const [chosenId, setChosenId] = useState<number>()
  const dependent = dependents.find(({ id }) => id === chosenId) ?? viewer
  const isWaiting = !query.data && !query.isFetched
  // It decides on a row in the middle of a family's.
  const contract = useContractInfoQuery({}, { enabled: isPrimary && dependents.length > 1 })
  const isHeldBack = useHoldBack(isWaiting || (contract.isLoading && !contract.isFetched))

  // The privacy settings and the way out stay, whatever has failed.
  return (
    <UserProfileWrapper>
      {viewer && dependent && (
        <>
          <UserProfileDependentsBar
            currentUser={viewer.user}
            dependents={dependents}
            currentSelectedTab={dependent}
            onDependentChange={({ id }) => setChosenId(id)}
            addDependentEnabled={mayExtendCover}
            onAddDependentPress={open('AddDependentHome')}
          />
          <Card dependent={dependent} index={dependents.indexOf(dependent)} />
        </>
      )}
      <Screen.Wrapper>
        {(isWaiting || isHeldBack) && (
          <Box sx={{ height: 240, alignItems: 'center', justifyContent: 'center' }}>
            <Loader />
          </Box>
        )}
        {!isWaiting && (!viewer || query.isIncomplete) && (
          <IncompleteNotice
            message={viewer ? undefined : t('app:profile.tab.familyNotLoaded')}
            onRetry={query.refetch}
          />
        )}
        {!isHeldBack && (
          <>
            <CoverNotLoaded />
            <UserProfileDependentInvitePartnerButton
              partner={isPrimary ? partnerOf(dependents)?.user : undefined}
              onPress={open('DependentInvite')}
            />
            {viewer && dependent && <DependentRows dependent={dependent} viewer={viewer} />}
            <ListItem
              title={t('app:profile.privacy.title')}
              subtitle={t('app:profile.privacy.subtitle')}
              decorProps={{ type: 'icon', visual: 'Lock', variant: 'blue-to-pink', size: 'size32' }}
              onPress={open('PrivacySettings')}
            />
            <ContactUsLink />
            <Button variant="plain" sx={{ alignSelf: 'center', marginTop: '$px16' }} onPress={logout}>
              {t('app:logoutSubmit')}
            </Button>
          </>
        )}
      </Screen.Wrapper>
      <ProfileNotices news={route.params} onChange={navigation.setParams} />
    </UserProfileWrapper>
  )
}
