import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonNext, Screen, VStack } from '@/design-system'
import { useSendGuard } from '@/foundation/useSendGuard'
import { isAppIcon, type AppIconName } from '@/shared/common-mobile/app-icon/appIcons'
import { useUpdateAppIcon } from '@/shared/common-mobile/app-icon/useUpdateAppIcon'
import { ConfettiLayer } from '@/shared/common-mobile/confetti/ConfettiLayer'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { toSpace } from '../destinations'
import { HealthProgramScreenContainer } from '../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../program/HealthProgram'
import { useProgramPage } from '../program/useProgramWithSlug'
import { RevealCardAnimation } from '../task/completed/RevealCardAnimation'
import { Shield } from '../frame/Shield'
import { useT, type ProgramScreen } from '../typed'
import { Beams } from './Beams'
import { MysteryReward, RevealedIcon } from './RewardCard'
import { useRetrieveProgramReward } from './useRetrieveProgramReward'

type Props = ProgramScreen<'HealthProgramReward'>

export default function HealthProgramRewardScreen({ navigation, route }: Props) {
  const { program, queries } = useProgramPage(route.params.programSlug)
  if (!program) return <PendingPage queries={queries} mayBeGone />
  return <Reward program={program} onLeave={() => navigation.navigate(...toSpace(program))} />
}

interface RewardProps {
  program: FullHealthProgram
  onLeave(): void
}

/** A card that turns over and shows the icon that the member has earned. */
function Reward({ program, onLeave }: RewardProps) {
  const t = useT()
  const icon = isAppIcon(program.iconCode) && program.iconCode
  const [isFlipped, setIsFlipped] = useState(false)
  const { updateAchievement } = useRetrieveProgramReward(program)
  const { isSending, guard } = useSendGuard()

  /** It counts as collected from now on. Whoever was interrupted on the way here finds it waiting. */
  const turnOver = () =>
    guard(async () => {
      try {
        await updateAchievement()
        setIsFlipped(true)
      } catch (error) {
        tellFailure(error, t('healthProgram:reward.card.notCollected'))
      }
    })

  return (
    <HealthProgramScreenContainer program={program}>
      <Screen.Gradient variant="pink-to-blue-fullscreen" />
      <Screen.Nav leftItem={<Screen.BackButton visual="Close" />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Title
          centered
          title={t('healthProgram:reward.title')}
          subtitle={t(`healthProgram:reward.${isFlipped ? 'revealed' : 'hidden'}`)}
        />
        {icon && (
          <View style={styles.stage}>
            <Beams isShown={!isFlipped} />
            <RevealCardAnimation
              itemBack={<MysteryReward isOpening={isSending} />}
              itemFront={<RevealedIcon icon={icon} />}
              isFlipped={isFlipped}
              onFlip={turnOver}
            />
          </View>
        )}
      </Screen.ScrollView>
      {isFlipped && icon && (
        <>
          <UseIcon icon={icon} onLeave={onLeave} />
          <ConfettiLayer />
        </>
      )}
    </HealthProgramScreenContainer>
  )
}

function UseIcon({ icon, onLeave }: { icon: AppIconName; onLeave(): void }) {
  const t = useT()
  const { updateAppIcon } = useUpdateAppIcon()
  const { isSending, guard } = useSendGuard()

  async function choose() {
    if (await updateAppIcon(icon)) onLeave()
  }
  return (
    <Screen.FixedActionArea noShadow backgroundColor="transparent">
      <Shield>
        <VStack gap="$px8">
          <ButtonNext size="lg" progress={isSending} onPress={() => guard(choose)}>
            {t('healthProgram:reward.useIcon')}
          </ButtonNext>
          <ButtonNext size="lg" variant="plain" onPress={onLeave}>
            {t('healthProgram:reward.later')}
          </ButtonNext>
        </VStack>
      </Shield>
    </Screen.FixedActionArea>
  )
}

const styles = StyleSheet.create({
  stage: {
    flexGrow: 1,
    minHeight: 280,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
})
