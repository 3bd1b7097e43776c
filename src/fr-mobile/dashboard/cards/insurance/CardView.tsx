import { useId } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import type { User } from '@/api-sdk/fr/records/user'
import { baseNumber, colors, Icon, MotionView, Text, type MotionStyle } from '@/design-system'
import { Defs, RadialGradient, Rect, Stop, Svg } from '@/platform/Svg'
import { useT } from '../../../typed'

const FACE = '#D9EDFF'
const HEIGHT = 214

const swing = (from: ViewStyle['transform'], to: ViewStyle['transform']): MotionStyle => ({
  animationName: { from: { transform: from }, to: { transform: to } },
  animationDuration: 4000,
  animationTimingFunction: 'ease-in-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
})
const tilt = swing(
  [{ perspective: 1000 }, { rotateY: '-8deg' }],
  [{ perspective: 1000 }, { rotateY: '8deg' }],
)
// The layer is twice as wide as the card, so half of it is one card's width.
const glide = swing([{ translateX: '50%' }], [{ translateX: '0%' }])

export function CardView({ user, isInactive }: { user: User; isInactive: boolean }) {
  const t = useT()
  return (
    <MotionView style={[styles.room, !isInactive && tilt]}>
      <View testID="card_face" style={[styles.face, isInactive && { backgroundColor: colors.grey100 }]}>
        {!isInactive && (
          <MotionView aria-hidden style={[styles.reflection, glide]}>
            <CardReflection />
          </MotionView>
        )}
        <View style={styles.header}>
          <Text size="size24" weight="bold" sx={{ flex: 1 }}>
            {`${user.firstName ?? ''}\n${user.lastName ?? ''}`}
          </Text>
          <Icon
            visual="KivoLogo"
            variant={isInactive ? 'grey700' : 'action'}
            size={56}
            sx={{ margin: -10 }}
          />
        </View>
        <View>
          <Text size="size14" color="grey800">
            {t('app:kivoCardScreen.face')}
          </Text>
          <Text size="size18" weight="medium">
            {user.tpCardIdentifier}
          </Text>
        </View>
      </View>
    </MotionView>
  )
}

function CardReflection() {
  const id = useId().replace(/\W/g, '')
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset={0.05} stopColor={FACE} />
          <Stop offset={0.5} stopColor="#D9D8FF" />
          <Stop offset={1} stopColor={FACE} />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  )
}

const styles = StyleSheet.create({
  room: { margin: -12, padding: 12, alignItems: 'center' },
  face: {
    width: HEIGHT * 1.6,
    maxWidth: '100%',
    minHeight: HEIGHT,
    padding: 6 * baseNumber,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: 3 * baseNumber,
    backgroundColor: FACE,
  },
  reflection: { position: 'absolute', left: '-100%', top: '-100%', width: '200%', height: '200%' },
  header: { flexDirection: 'row', alignItems: 'flex-start' },
})
