export default { server: { 1: { name: 'Corvane', time: 1730426400 } } };
