export * from './StorySlideshow'
