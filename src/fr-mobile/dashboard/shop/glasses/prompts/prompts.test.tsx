import { act, render, screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import type { EyewearCampaign } from '@/api-sdk/fr/glasses'
import { EyewearCampaignBanner } from './EyewearCampaignBanner'
import { onOneLine, tidyName } from './testimonialText'

test('a testimonial is tidied', () => {
  expect(onOneLine('Légères\r\n\nSolides')).toBe('Légères Solides')
  expect(['ABC-DEF g.', 'élodie O’NEIL'].map(tidyName)).toEqual(['Abc-Def G.', 'Élodie O’Neil'])
})

describe('the banner of a campaign', () => {
  const campaign = (details: EyewearCampaign['details']) => ({ name: 'light', trait: 'misc_light', details })
  const show = (details: EyewearCampaign['details']) => (
    <EyewearCampaignBanner campaign={campaign(details)} context="product" />
  )

  test('keeps its words when its picture can’t be loaded, and waits for the picture that it shows now', () => {
    const getSize = jest.spyOn(Image, 'getSize').mockImplementation(() => undefined as never)
    const { rerender } = render(show({ product: { title: 'Summer', visualUri: 'https://a.example/1.png' } }))
    rerender(show({ product: { title: 'Winter', visualUri: 'https://a.example/2.png' } }))
    const [first, second] = getSize.mock.calls
    act(() => first?.[1]?.(200, 100))
    expect(screen.toJSON()).toBeNull()
    act(() => second?.[2]?.(new Error('gone')))
    expect(screen.getByText('Winter')).toBeTruthy()
  })

  test('isn’t there where the campaign says nothing', () => {
    render(show({ catalog: { title: 'Summer' } }))
    expect(screen.toJSON()).toBeNull()
  })
})
