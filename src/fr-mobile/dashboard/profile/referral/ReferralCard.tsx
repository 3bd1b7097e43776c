import { useFromReferralUserInfo } from '@/api-sdk/fr/referral'
import { Button, Card, Emoji, Text, VStack } from '@/design-system'
import { formatAmountWithCurrency } from '@/foundation/money'
import { useOpen, useT } from '../../../typed'
import { ProfileRow } from '../ProfileRow'

/** Heads the tab during the campaign. */
export function ReferralCard() {
  const t = useT()
  const open = useOpen()
  return (
    <Card>
      <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <Emoji visual="🎁" size="size40" />
        <Text size="size18" weight="medium">
          {t('app:userProfileTabScreen.body.listItem.shareTheLove.titleForSeptember2024')}
        </Text>
        <Text color="grey700">
          {t('app:userProfileTabScreen.body.listItem.shareTheLove.subtitleForSeptember2024')}
        </Text>
        <Button variant="secondary" size="sm" onPress={open('Referral')}>
          {t('app:userProfileTabScreen.body.listItem.shareTheLove.ctaForSeptember2024')}
        </Button>
      </VStack>
    </Card>
  )
}

/** The way to the programme for the rest of the time. */
export function ReferralRow() {
  const t = useT()
  const open = useOpen()
  const info = useFromReferralUserInfo().data
  const reward = info && Math.max(info.rewardAmountForIndividual, info.rewardAmountForCompany)
  return (
    <ProfileRow
      icon="HeartAdd"
      title={t('app:userProfileTabScreen.body.listItem.shareTheLove.title')}
      subtitle={
        reward
          ? t('app:userProfileTabScreen.body.listItem.shareTheLove.subtitle', {
              referralReward: formatAmountWithCurrency(reward),
            })
          : t('app:userProfileTabScreen.body.listItem.shareTheLove.fallbackSubtitle')
      }
      onPress={open('Referral')}
    />
  )
}
