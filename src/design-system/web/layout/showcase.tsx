/*
 * Demo page for the layout components: Frames that hug and fill, Frames that show by the window's
 * width, a Row of Cols, and a Spacer between the two page wrappers. Several examples change at the
 * md breakpoint, so they need a look on both sides of it.
 */
import { Text } from '../../typography/Text'
import { Example } from '../../showcase/Example'
import { ContainerNext } from './ContainerNext'
import { Frame } from './Frame'
import { Col, Row, Spacer } from './grid'
import { ScreenWrapper } from './ScreenWrapper'

/**
 * Spread on the Frames that stand for content, to make their bounds visible. The const assertion
 * keeps 'size8' and 'action50' as literal types instead of plain strings.
 */
const cell = { backgroundColor: 'action50', padding: 2, borderRadius: 'size8' } as const

export default function WebLayoutShowcase() {
  // Below md both Cols take 12 of 12 and stand one below the other. From md on they take 4 and 8,
  // that is 33.3% and 66.7%, and share one line, while the Spacer goes from 2 units to 6.
  return (
    <>
      <Example title="Frame">
        <Frame direction="row" gap={2} distribution="space-between" width="fill">
          <Frame {...cell}>
            <Text>Hug</Text>
          </Frame>
          <Frame {...cell} width="fill" alignment="middle-center">
            <Text>Fill</Text>
          </Frame>
        </Frame>
      </Example>
      <Example title="By the window’s width">
        <Frame {...cell} hideDown="md">
          <Text>From 768 up</Text>
        </Frame>
        <Frame {...cell} hideUp="md">
          <Text>Up to 767</Text>
        </Frame>
      </Example>
      <Example title="Twelve columns">
        <Row>
          <Col size={{ xs: 12, md: 4 }}>
            <Frame {...cell}>
              <Text>4</Text>
            </Frame>
          </Col>
          <Col size={{ xs: 12, md: 8 }}>
            <Frame {...cell}>
              <Text>8</Text>
            </Frame>
          </Col>
        </Row>
      </Example>
      <Example title="ScreenWrapper, ContainerNext and a Spacer between them">
        <Frame>
          <ScreenWrapper>
            <Frame {...cell}>
              <Text>As wide as the page, with its side space</Text>
            </Frame>
          </ScreenWrapper>
          <Spacer units={{ xs: 2, md: 6 }} />
          <ContainerNext maxWidth={320}>
            <Frame {...cell}>
              <Text>Centred, 320 at most</Text>
            </Frame>
          </ContainerNext>
        </Frame>
      </Example>
    </>
  )
}
