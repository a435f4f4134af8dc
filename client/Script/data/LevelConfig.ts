export default class LevelConfig {}
