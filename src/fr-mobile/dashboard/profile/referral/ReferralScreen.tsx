import { useState } from 'react'
import { useGamifiedReferralUserProgressQuery, type ReferralProgress } from '@/api-sdk/fr/referral'
import { Accordion, Button, Card, Emoji, ListHeader, showToast, Text, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { RetryButton } from '@/shared/common-mobile/screens/RetryButton'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { ReferralHowItWorksModal } from './ReferralHowItWorksModal'
import { ReferralLevelListItem } from './ReferralLevelListItem'
import { useReferralLink } from './useReferralLink'

export default function ReferralScreen() {
  const t = useT()
  const { data, error, isIncomplete, refetch } = useGamifiedReferralUserProgressQuery()
  if (data) {
    return (
      <ScreenContainer
        title={t('app:newReferralScreen.title')}
        subtitle={t('app:newReferralScreen.subtitle')}
      >
        {isIncomplete && <IncompleteNotice onRetry={refetch} />}
        <ReferralDetail userProgress={data} />
      </ScreenContainer>
    )
  }
  if (!error) return <LoadingScreenContainer />
  return (
    <ScreenContainer>
      <VStack role="alert" gap="$px16" sx={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Emoji visual="❤️‍🩹" size="size40" />
        <Text textAlign="center">{t('app:newReferralScreen.errorLoading')}</Text>
        <RetryButton variant="secondary" size="sm" onRetry={refetch} />
      </VStack>
    </ScreenContainer>
  )
}

function ReferralDetail({ userProgress: { levels } }: { userProgress: ReferralProgress }) {
  const t = useT()
  const [isExplaining, setIsExplaining] = useState(false)
  const firstLevel = levels.find(({ level }) => level === 1)
  return (
    <>
      <Card>
        <LinkToShare onExplain={firstLevel && (() => setIsExplaining(true))} />
      </Card>
      <ListHeader title={t('app:newReferralScreen.progress.title')} />
      {levels.map((level) => (
        <ReferralLevelListItem key={level.level} {...level} />
      ))}
      <ListHeader title={t('app:newReferralScreen.faq')} />
      <ReferralFaq />
      {firstLevel && (
        <ReferralHowItWorksModal
          visible={isExplaining}
          rewardAmount={firstLevel.rewardAmount}
          onClose={() => setIsExplaining(false)}
        />
      )}
    </>
  )
}

function LinkToShare({ onExplain }: { onExplain?(): void }) {
  const t = useT()
  const contactUs = useContactUs()
  const { referralLink, copy, shareByMail } = useReferralLink()
  // By any other link, nobody would be known to come from the member.
  if (!referralLink)
    return (
      <Text>
        {t.rich('app:newReferralScreen.noLink', {
          contactLink: <InlineLink onPress={() => contactUs({ page: 'referral' })} />,
        })}
      </Text>
    )
  return (
    <VStack gap="$px12">
      <Text weight="medium" textAlign="center" selectable>
        {referralLink}
      </Text>
      <Button
        icon="Copy"
        onPress={() => copy(() => showToast({ message: t('app:newReferralScreen.alert') }))}
      >
        {t('app:newReferralScreen.copy')}
      </Button>
      <Button icon="Mail" variant="secondary" onPress={shareByMail}>
        {t('app:newReferralScreen.email.cta')}
      </Button>
      {onExplain && (
        <Button variant="plain" onPress={onExplain}>
          {t('app:referralHowItWorksModal.title')}
        </Button>
      )}
    </VStack>
  )
}

function ReferralFaq() {
  const t = useT()
  return (
    <VStack gap="$px8">
      {t.list('app:referralFaqList').map((entry) => {
        const [question = '', answer = ''] = entry.split('###')
        return (
          <Accordion key={question} title={question}>
            <Text color="grey800">{answer}</Text>
          </Accordion>
        )
      })}
    </VStack>
  )
}
