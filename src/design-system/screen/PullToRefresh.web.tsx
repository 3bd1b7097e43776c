import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type RefreshControlProps } from 'react-native'
import { useLatest } from '@/foundation/hooks'
import type { Sx } from '../box/sx'
import { Loader } from '../loader/Loader'
import { MotionView } from '../motion/MotionView'
import { PressArea } from '../press/PressArea'
import { useT } from '../texts/useT'
import { BaseText } from '../typography/BaseText'
import { watchPull } from './watchPull.web'

const TRIGGER = 56

// Out of sight until the keyboard reaches it.
const button: Sx = {
  position: 'absolute',
  zIndex: 1,
  top: '$px8',
  alignSelf: 'center',
  paddingVertical: '$px12',
  paddingHorizontal: '$px16',
  borderRadius: '$px16',
  backgroundColor: 'white',
  shadowPreset: 'md',
}

/** react-native-web's own control does nothing. It hands this one the scroll view as its child. */
export function PullToRefresh({ refreshing, onRefresh, children }: RefreshControlProps) {
  const t = useT()
  const content = useRef<View>(null)
  const [pull, setPull] = useState(0)
  const refresh = useLatest(() => refreshing || onRefresh?.())

  useEffect(() => {
    const scroller = (content.current as unknown as HTMLElement).firstElementChild as HTMLElement
    return watchPull(scroller, setPull, (distance) => distance >= TRIGGER && refresh.current())
  }, [refresh])

  const gap = refreshing ? TRIGGER : pull
  return (
    <View style={[styles.fill, styles.clip]}>
      <PressArea
        onPress={() => refresh.current()}
        aria-busy={refreshing}
        sx={button}
        style={({ focused }) => !focused && styles.unseen}
      >
        <BaseText weight="medium" color="action500">
          {t('ondrel:PullToRefresh.refresh')}
        </BaseText>
      </PressArea>
      <View role="status" style={[styles.indicator, { opacity: gap / TRIGGER }]}>
        {gap > 0 && <Loader size="sm" aria-hidden={!refreshing} />}
      </View>
      <MotionView
        ref={content}
        style={[
          styles.fill,
          gap > 0 && { transform: [{ translateY: gap }] },
          { transitionProperty: 'transform', transitionDuration: pull ? 0 : 200 },
        ]}
      >
        {children}
      </MotionView>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  clip: { overflow: 'hidden' },
  unseen: { opacity: 0, pointerEvents: 'none' },
  indicator: { position: 'absolute', left: 0, right: 0, height: TRIGGER, justifyContent: 'center' },
})
