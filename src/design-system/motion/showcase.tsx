import { useState } from 'react'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { Icon } from '../icon/Icon'
import { Emoji } from '../pictures/Emoji'
import { Plimsy } from '../pictures/Plimsy'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { Motion } from './Motion'

const track: Sx = { height: '$px8', borderRadius: '$px4', backgroundColor: 'grey100' }
const bar = <Box sx={{ ...track, backgroundColor: 'action500' }} />

export default function MotionShowcase() {
  const [turn, setTurn] = useState(0)
  return (
    <>
      <Example title="Flash, Pulse and Floating" row>
        <Motion.Flash>
          <Icon visual="Flash" size="size32" />
        </Motion.Flash>
        <Motion.Pulse>
          <Icon visual="Mic" size="size32" variant="negative700" />
        </Motion.Pulse>
        <Motion.Floating>
          <Plimsy />
        </Motion.Floating>
      </Example>
      <Box onPress={() => setTurn(turn + 1)} sx={{ paddingVertical: '$px12' }}>
        <BaseText weight="medium" color="action500">
          Play again
        </BaseText>
      </Box>
      <Example title="Grow and Gauge">
        <Box sx={track}>
          <Motion.Grow
            key={turn}
            direction="x"
            duration={3000}
            minPercent={5}
            maxPercent={90}
            randomSteps={6}
          >
            {bar}
          </Motion.Grow>
        </Box>
        <Box sx={track}>
          <Motion.Gauge progress={((turn % 4) + 1) / 4}>{bar}</Motion.Gauge>
        </Box>
      </Example>
      <Example title="Particles: up, down and all round" row>
        {(['up', 'down', '360'] as const).map((direction) => (
          <Box key={`${direction}${turn}`} sx={{ padding: '$px24' }}>
            <Motion.Particles playing direction={direction} particleSize={32} count={12} maxDuration={1000}>
              <Emoji visual="star" size="size32" />
            </Motion.Particles>
          </Box>
        ))}
      </Example>
    </>
  )
}
