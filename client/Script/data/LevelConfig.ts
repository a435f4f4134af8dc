/** Nothing uses it: the levels are in `LevelConfigExcel`. */
export default class LevelConfig {}
