import { planes } from './battle/planes';
import { tables } from './Table';

export default tables({ plane: planes });
