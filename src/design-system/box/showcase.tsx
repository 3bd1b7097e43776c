import { useState } from 'react'
import { Example } from '../showcase/Example'
import { TextNext } from '../typography/TextNext'
import { Box } from './Box'
import { Divider } from './Divider'
import { Grid } from './Grid'
import { Spacer } from './Spacer'
import { Flex, HStack } from './stacks'
import type { Sx } from './sx'

const tile: Sx = { padding: '$px12', borderRadius: '$px12', backgroundColor: '$indigo50' }

const Tile = ({ children }: { children: string }) => (
  <Box sx={tile}>
    <TextNext>{children}</TextNext>
  </Box>
)

export default function BoxShowcase() {
  const [isShown, setIsShown] = useState(false)
  return (
    <>
      <Example title="Stacks, Flex and Spacer">
        <HStack gap="$px8" sx={{ flexWrap: 'wrap' }}>
          <Tile>One</Tile>
          <Tile>Two</Tile>
          <Spacer horizontal units={6} />
          <Tile>Three</Tile>
        </HStack>
        <Flex justify="space-between">
          <Tile>Left</Tile>
          <Tile>Right</Tile>
        </Flex>
      </Example>
      <Example title="Grid">
        <Grid columns={{ $sm: 2, $md: 3 }} gap="$px8">
          {['Dentist', 'Physiotherapy and osteopathy', 'Optician'].map((name) => (
            <Grid.Item key={name} sx={tile}>
              <TextNext>{name}</TextNext>
            </Grid.Item>
          ))}
        </Grid>
      </Example>
      <Example title="Divider">
        <Divider />
        <Divider variant="light" />
      </Example>
      <Example title="States and entrance" row>
        <Box
          role="switch"
          aria-checked={isShown}
          onPress={() => setIsShown(!isShown)}
          sx={{
            ...tile,
            animation: '$easeOut200',
            hoverStyle: { backgroundColor: '$indigo100' },
            pressStyle: { scale: 0.96 },
          }}
        >
          <TextNext>Show a box</TextNext>
        </Box>
        {isShown && (
          <Box sx={{ ...tile, enterStyle: { opacity: 0, scale: 0 } }}>
            <TextNext>Here it is</TextNext>
          </Box>
        )}
      </Example>
    </>
  )
}
