import type { Component } from './Component';

export type ComponentClass<T extends Component = Component> = new () => T;

const byName = new Map<string, ComponentClass>();
const names = new Map<ComponentClass, string>();

/** Gives a component class the name by which prefabs, handler records and screens find it. */
export function register(name: string, type: ComponentClass): void {
  byName.set(name, type);
  names.set(type, name);
}

export const componentClass = (name: string): ComponentClass | undefined => byName.get(name);
export const componentName = (type: ComponentClass): string => names.get(type) ?? type.name;
