/*
 * Draws a demonstration page for the icon components, with one Example per aspect: sizes and
 * colours, gradients, tab weights, tiles, presses and the whole set. Two sections map over
 * iconList, so names added to that list show up here without a change; the tab section first
 * narrows it to the names that have an entry in tabGlyphs. The only state is the toggle of the
 * pressable heart.
 */
import { useState } from 'react'
import { HStack, VStack } from '../box/stacks'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { ColoredIcon } from './ColoredIcon'
import { tabGlyphs } from './glyphs'
import { Icon } from './Icon'
import { iconList } from './iconNames'

/**
 * Each name is handed to Icon as its variant and doubles as the React key, so the names must stay
 * distinct.
 */
const gradients = ['green-to-blue', 'blue-to-pink', 'orange-to-purple', 'yellow-to-orange', 'orange-to-pink']

/**
 * Where an Icon has no size or variant here, the page shows the component's own defaults.
 */
export default function IconShowcase() {
  // One flag drives both the drawing and aria-pressed, so they cannot disagree: the first press
  // turns HeartStroke into Heart and false into true.
  const [isLiked, setLiked] = useState(false)
  return (
    <>
      <Example title="Sizes and colours" row>
        <Icon visual="Tooth" size="size12" />
        <Icon visual="Tooth" size="size16" variant="secondary" />
        <Icon visual="Tooth" size="size20" variant="primary" />
        <Icon visual="Tooth" variant="negative700" />
        <Icon visual="Tooth" size="size32" color="$green700" />
        <Icon visual="KivoLogo" size="size40" variant="action" aria-label="Kivo" />
      </Example>
      <Example title="Gradients" row>
        {gradients.map((variant) => (
          <Icon key={variant} visual="HeartCheck" size="size32" variant={variant} />
        ))}
        <Icon visual="KivoZoraOpenMouth" size="size32" variant="orange-to-pink" />
      </Example>
      <Example title="Tabs, and chosen tabs" row>
        {iconList
          .filter((name) => tabGlyphs[name])
          .map((name) => (
            <HStack key={name} gap="$px4">
              <Icon visual={name} weight="line" variant="grey700" />
              <Icon visual={name} weight="duotone" variant="action" />
            </HStack>
          ))}
      </Example>
      <Example title="On a coloured tile" row>
        <ColoredIcon color="blue50" iconVariant="blue700" visual="Eye" />
        <ColoredIcon color="grey50" iconVariant="green-to-blue" visual="HeartCheck" />
      </Example>
      <Example title="Pressable" row>
        <Icon
          visual={isLiked ? 'Heart' : 'HeartStroke'}
          variant="action"
          aria-label="Like"
          aria-pressed={isLiked}
          onPress={() => setLiked(!isLiked)}
        />
      </Example>
      <Example title="Every icon" row>
        {iconList.map((name) => (
          <VStack key={name} gap="$px4" sx={{ width: 108, alignItems: 'center', alignSelf: 'flex-start' }}>
            <Icon visual={name} size="size32" />
            <BaseText size="size12" color="grey700" align="center">
              {name}
            </BaseText>
          </VStack>
        ))}
      </Example>
    </>
  )
}
