import { ApiError, NetworkError, UnconfirmedError, UnexpectedAnswerError } from '@/api-sdk/core'
import { failureText } from './failures'

// Without texts, a key reads as its last part.
test.each([
  ['Not sent', 'a refusal', new ApiError(400)],
  ['Not sent', 'a fault of the phone', new Error('No camera')],
  ['noAnswer', 'a line that was cut', new NetworkError()],
  ['noAnswer', 'a gateway that has lost the answer', new ApiError(502)],
  ['noAnswer', 'an answer that can’t be read', new UnexpectedAnswerError(['page'])],
  ['unconfirmed', 'a write that nobody can look up', new UnconfirmedError()],
])('"%s" tells of %s', (words, _, failure) => expect(failureText(failure, 'Not sent')).toBe(words))
