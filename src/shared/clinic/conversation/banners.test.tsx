import { render, screen } from '@testing-library/react-native'
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { ConversationBanner } from './banners'

test('at night, whoever writes to a doctor who is away reads whom to call, not that a colleague answers', () => {
  const professional = { firstName: 'Agnès', isOnLeave: true } as MedicalAdmin
  const closed = { isUnavailable: true, unavailableText: 'In an emergency, call 15.' }
  render(<ConversationBanner professional={professional} slowAnswers={closed} />)
  expect(screen.getByText('In an emergency, call 15.')).toBeOnTheScreen()
})
