import { Fragment } from 'react'
import { useGamifiedReferralUserProgressQuery, type Referral } from '@/api-sdk/fr/referral'
import { Box, HStack, Icon, Text, VStack } from '@/design-system'
import { formatAmountWithCurrency } from '@/foundation/money'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../../claims/error-screen/ErrorScreen'
import { LevelPicture } from './LevelPicture'
import { getRewardText } from './levels'

export default function ReferralLevelInfoScreen({ route }: FrScreen<'ReferralLevelInfo'>) {
  const t = useT()
  const progress = useGamifiedReferralUserProgressQuery()
  if (!progress.data) return <PendingPage queries={[progress]} />
  const found = progress.data.levels.find(
    ({ level, status }) => level === route.params.level && status !== 'hidden',
  )
  if (!found)
    return <ErrorScreen message={t('app:newReferralScreen.errorLoading')} onPress={progress.refetch} />

  const { level, rewardAmount, referrals } = found
  return (
    <ScreenContainer
      title={`${t('app:newReferralScreen.progress.level')} ${level}`}
      subtitle={t('app:referralLevelInfoScreen.reward', {
        reward: getRewardText(level, true, rewardAmount, t),
      })}
    >
      <VStack gap="$px24">
        <LevelPicture level={level} side={96} />
        {referrals.length ? (
          referrals.map((one, index) => <Checklist key={index} friend={one} />)
        ) : (
          <Checklist />
        )}
      </VStack>
    </ScreenContainer>
  )
}

/** Without a friend yet, everything is still to do. */
function Checklist({ friend }: { friend?: Referral }) {
  const t = useT()
  const { signedUpAt, rewardedAt, extraReward } = friend ?? {}
  const firstName = friend?.firstName || t('app:referralLevelInfoScreen.friend')
  const signedUp = signedUpAt ? 'done' : friend ? 'wip' : 'todo'
  const rewarded = rewardedAt ? 'done' : signedUpAt ? 'wip' : 'todo'
  const extra = extraReward
    ? ` ${t('app:referralLevelInfoScreen.referralStatus.extraReward', { amount: formatAmountWithCurrency(extraReward) })}`
    : ''
  const steps = [
    [
      Boolean(friend),
      t(`app:referralLevelInfoScreen.referralStatus.shared.${friend ? 'done' : 'todo'}`, { firstName }),
    ],
    [
      signedUp === 'done',
      t(`app:referralLevelInfoScreen.referralStatus.signedUp.${signedUp}`, { firstName, date: signedUpAt }),
    ],
    [
      rewarded === 'done',
      t(`app:referralLevelInfoScreen.referralStatus.rewarded.${rewarded}`, { date: rewardedAt }) + extra,
    ],
  ] as const
  return (
    <Box>
      {steps.map(([isDone, text], index) => (
        <Fragment key={text}>
          {index > 0 && <TimelineDots />}
          <HStack gap="$px12" sx={{ alignItems: 'center' }}>
            <TodoCheckbox checked={isDone} />
            <Text sx={{ flex: 1 }}>{text}</Text>
          </HStack>
        </Fragment>
      ))}
    </Box>
  )
}

const ring = { width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: 'action500' } as const

const TodoCheckbox = ({ checked }: { checked: boolean }) => (
  <Box
    sx={{
      ...ring,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: checked ? 'action500' : 'white',
    }}
  >
    {checked && <Icon visual="Check" size="size16" color="white" />}
  </Box>
)

const TimelineDots = () => (
  <Box sx={{ width: 24, gap: 3, paddingVertical: '$px4', alignItems: 'center' }}>
    {Array.from({ length: 6 }, (_, index) => (
      <Box key={index} sx={{ width: 2, height: 2, borderRadius: 1, backgroundColor: 'action500' }} />
    ))}
  </Box>
)
