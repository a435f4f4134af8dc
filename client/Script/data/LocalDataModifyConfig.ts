/** The gesture that opens the developer tools: how long to touch, in seconds. Nothing reads it yet. */
export default { longTouchTime: 3, gestureId: 'corvane_gesture' };
