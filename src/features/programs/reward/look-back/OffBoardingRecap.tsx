import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { easeOut, Emoji, HStack, Motion, MotionView, type MotionStyle } from '@/design-system'
import { curvyPathProperties } from '@/shared/common-mobile/progress-path/shapes'
import { HealthProgramProgressPath } from '../../path/HealthProgramProgressPath'
import { behindPage, MaskedBackground } from '../../path/MaskedBackground'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { FirstDays } from './FirstDays'
import type { RecapView } from './recapView'

interface Props {
  program: FullHealthProgram
  view: RecapView
}

/** The path begins with empty room. */
const PATH_TOP = 100

const scrolling: MotionStyle = {
  transitionProperty: 'transform',
  transitionDuration: 800,
  transitionTimingFunction: easeOut,
}
const fading: MotionStyle = {
  alignItems: 'center',
  transitionProperty: 'opacity',
  transitionDuration: 400,
}

/** What moves behind the figures. It only decorates. */
export function OffBoardingRecap({ program, view }: Props) {
  const [height, setHeight] = useState(0)
  const { passed, isTrophyShown, areDaysShown, isPathShown } = view
  const lastPlace = Math.min(program.tasks.length, curvyPathProperties.maxItems) - 1
  const translateY = -passed * height - (isPathShown ? PATH_TOP : 0)
  return (
    <View aria-hidden style={behindPage} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <MotionView style={[scrolling, { transform: [{ translateY }] }]}>
        <Block height={height} isShown={isTrophyShown}>
          <HStack gap="$px8" sx={{ alignItems: 'center', marginTop: '$px80' }}>
            <Emoji visual="✨" size={48} />
            <Motion.Floating>
              <Emoji visual="🏆" size={160} />
            </Motion.Floating>
            <Emoji visual="✨" size={48} />
          </HStack>
        </Block>
        <Block height={height} isShown={areDaysShown}>
          <FirstDays tasks={program.tasks} />
        </Block>
        <Block height={height} isShown={isPathShown}>
          <HealthProgramProgressPath
            scaleToFit
            program={program}
            pathProperties={curvyPathProperties}
            showEvents={false}
            largeItems={false}
            focusedItem={{ index: lastPlace, status: 'done' }}
          />
        </Block>
      </MotionView>
      <MaskedBackground
        program={program}
        topRange={[0.05, 0.3]}
        bottomRange={[0.7, 0.85]}
        opacity={isPathShown ? 1 : 0}
      />
    </View>
  )
}

const Block = ({ height, isShown, children }: { height: number; isShown: boolean; children: ReactNode }) => (
  <MotionView style={[fading, { height, opacity: isShown ? 1 : 0 }]}>{children}</MotionView>
)
