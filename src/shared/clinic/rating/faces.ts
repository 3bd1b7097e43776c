/** On the conversation's card and on the first step. A rating is the index of its face. */
export const FACES = ['😠', '🙁', '😐', '😃', '🤩']
